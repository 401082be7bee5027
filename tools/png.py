"""Writes the pictures that the tools beside it paint."""
import struct
import zlib


def write(path, width, height, pixels):
    """Pixels are bytes, line by line from the top: red, green, blue and, with four each, alpha."""
    def chunk(kind, data):
        return struct.pack(">I", len(data)) + kind + data + struct.pack(">I", zlib.crc32(kind + data))

    line = len(pixels) // height
    kind = 6 if line == 4 * width else 2
    rows = b"".join(b"\0" + pixels[y * line:(y + 1) * line] for y in range(height))
    with open(path, "wb") as file:
        file.write(b"\x89PNG\r\n\x1a\n"
                   + chunk(b"IHDR", struct.pack(">IIBBBBB", width, height, 8, kind, 0, 0, 0))
                   + chunk(b"IDAT", zlib.compress(rows, 9)) + chunk(b"IEND", b""))
