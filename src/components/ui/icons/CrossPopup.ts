// Written by scripts/icons from its catalogue.
import { icon } from './IconBase';

/**
 * The picture is embedded as a base64 WebP data URI instead of being loaded with require, so no
 * image file sits beside this module and changing the artwork means replacing the whole string.
 * React Native cannot infer dimensions from a uri source as it does for a required asset, so the
 * explicit 28 by 28 style matters here: without a size from somewhere, the image would take up no
 * space.
 */
export const CrossPopup = icon(
  { style: { width: 28, height: 28 }, iconName: 'crossPopupIcon' },
  {
    source: {
      uri: 'data:image/webp;base64,UklGRngCAABXRUJQVlA4TGwCAAAvU8AUEAehKJLUqP3rwBa44J07GgyyjVT2I/xHOYIjE4ZY/zIyKeFFkG0zf9nvBCMboCjM7hh7OLoXrgOfhQiHMK+rL5FgpzvG0B2QGNtu20pQpJaUk8Jfkg4i++/SQQIeUUBE/x24jaRIXanl7eW7gR9kufzf5TQMLb3VDsPp8udzYfnZtcRQ6+Zyq8I8kEDDHIps70iq2sE3/+8IIuxEcASTw6W51QRUfQMdpCeweg+IpSa46kUcJyqiE/ZoKg4WeiqmPohcEoH14aiwHCtGKq6R8z2QAi3HX22tIWp/FD2pUH8QV1Ki6/6xai1R7x7qH6mR3fs3IUXa2cUyI0ojCkeeWHF/pYdoIj7S684cicavlNJLQPw6LckoME82pS9ETikKkkzE0/MHkZ/E0/QJbiknbj8IvEVuyeh7aykCSxJPJEdi/qwlABKzd24JAdbUftZAgJrIrwQCalrPhAJpOo8EA2gaDeHAmYwhHDiTaQkHzvQ2hl1jhEKbd4+aXlGZsTQoY2kMztuGwxicY8RhRpyJcIxnoIGcV5yRrB5mKD43IENpcrYYY7E5TxCDmXL2CEvglyiN3GiMpOz32PlRFfDglv3EZdQtEomIrKiCpCy9/fz0i9iYhX5ZmX9LT1mZ/5k2bplfc90ke5V1qGw11vVyqLREFXTWnffV6YjusC1CxaLKq2wzUd62o+dQltlW1hXPoI8uZD5lzceq2EPLcUZ5m3OBj65aEG3j8BSdzxBdoQuro5+rrOJgNkB7WUATFt7T4q04TXUwhUszGVG5fgrl+sImyyrCNnYq38e2nkdjvtI1xoznFbAuAw==',
    },
  },
);
