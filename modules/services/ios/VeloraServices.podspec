Pod::Spec.new do |s|
  s.name           = 'VeloraServices'
  s.version        = '1.0.0'
  s.summary        = 'What no library has'
  s.license        = 'Proprietary'
  s.author         = 'Velora'
  s.homepage       = 'https://velora.example.com'
  s.platforms      = { :ios => '16.4' }
  s.swift_version  = '5.9'
  s.source         = { git: '' }
  s.static_framework = true

  s.dependency 'ExpoModulesCore'

  s.source_files = '**/*.swift'
  s.pod_target_xcconfig = { 'DEFINES_MODULE' => 'YES' }
end
