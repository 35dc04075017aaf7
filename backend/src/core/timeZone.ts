// The hospital's clocks run here, whatever the time zone of the machine.
process.env.TZ = 'Asia/Kolkata';
