/*
 * Shows a document on the phone in one of two ways. Without `page` it fetches the file itself and
 * hands it as a data URL to a web view of its own. With `page` it places an order and shows the
 * picture that comes back, so a `PageDrawer` has to be mounted for it to appear. Both ways render
 * nothing until their content is there.
 */
import { Image } from 'expo-image';
import { useEffect, useEffectEvent, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { contentOf } from './contentOf';
import { orderPage } from './pageOrders';
import PdfDom from './PdfDom';
import type { PagePicture, PdfProps } from './types';

/**
 * Height over width of an upright A4 sheet: a width of 100 gives a default height of about 141.
 */
const HEIGHT_OF_PAGE = Math.SQRT2;

/** Draws a PDF document. The phone fetches it, so its server needs to allow nothing; a web view draws it. */
export const Pdf = ({ page, ...props }: PdfProps) =>
  page ? <PdfPage page={page} {...props} /> : <PdfDocument {...props} />;

function PdfDocument({ url, width, height = width * HEIGHT_OF_PAGE, onLoaded, onFailed }: PdfProps) {
  const [data, setData] = useState<string>();
  // Reads the newest `onFailed` when called, so a parent that passes a new function on every
  // render does not restart the download.
  const fail = useEffectEvent(() => onFailed?.());
  useEffect(() => {
    // Belongs to one run of the effect: a download that ends after `url` has changed must not
    // replace the newer document.
    let isWanted = true;
    contentOf(url).then(
      (content) => isWanted && setData(content),
      () => isWanted && fail(),
    );
    return () => {
      isWanted = false;
    };
  }, [url]);
  if (!data) return null;
  return (
    <PdfDom
      url={data}
      width={width}
      height={height}
      onLoaded={async () => onLoaded?.()}
      onFailed={async () => onFailed?.()}
      dom={{ style: { width, height } }}
    />
  );
}

/** One page as a picture, which `PageDrawer` draws. */
function PdfPage({ url, width, height, page, ...props }: PdfProps & { page: number }) {
  const [picture, setPicture] = useState<PagePicture>();
  const show = useEffectEvent((drawn: PagePicture) => {
    setPicture(drawn);
    props.onLoaded?.();
  });
  const fail = useEffectEvent(() => props.onFailed?.());
  // The cleanup withdraws the order, so a page that has left the screen takes no turn in the
  // queue. `height` only crops, so changing it orders no new picture.
  useEffect(
    () => orderPage({ url, width, page, onPicture: (drawn) => show(drawn), onFailed: () => fail() }),
    [url, width, page],
  );
  if (!picture) return null;
  const { uri, aspectRatio } = picture;
  // With a width of 100 and an aspect ratio of 0.7 the picture is about 143 high; a `height` of
  // 120 cuts off the lowest 23.
  return (
    <View style={[styles.page, { width, maxHeight: height }]}>
      <Image source={{ uri }} cachePolicy="none" style={{ width, aspectRatio }} />
    </View>
  );
}

const styles = StyleSheet.create({ page: { overflow: 'hidden' } });
