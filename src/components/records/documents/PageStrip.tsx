import { GreenCross } from '@/components/ui/icons/GreenCross';
import { ScrollView } from '@/components/ui/ScrollView';
import type { AttachedFile } from '../files';
import { FileTile } from '../form/files/FileTile';

type PageStripProps = {
  files: AttachedFile[];
  /** The width and height of a page. */
  size: [number, number];
  /** Without it the pages can only be looked at. */
  onRemove?: (file: AttachedFile) => void;
};

const cross = <GreenCross style={{ width: 24, height: 24 }} />;

/** The pages of a document in a row. */
export const PageStrip = ({ files, size: [width, height], onRemove }: PageStripProps) => (
  <ScrollView horizontal showsHorizontalScrollIndicator={false} contentContainerStyle={row}>
    {files.map((file, at) => (
      <FileTile
        key={file.key}
        file={file}
        name={file.title || `page ${at + 1}`}
        size={{ width, height }}
        iconSize={{ width: width / 2, height: height / 2 }}
        cross={cross}
        onRemove={onRemove && (() => onRemove(file))}
      />
    ))}
  </ScrollView>
);

const row = { gap: 16, padding: 20 };
