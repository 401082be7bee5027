#!/usr/bin/env python3
"""Paints the dusk over seven hills that stands behind the first screens: dusk.py FILE.png"""
import math
import struct
import sys
import zlib

WIDTH, HEIGHT = 1280, 640
SKY = [(0.0, (38, 34, 84)), (0.35, (108, 62, 120)), (0.6, (226, 118, 98)), (0.78, (252, 196, 128))]
SUN = (830, 400)
# Of each ridge, the farthest first: height of its line, swing, length of its waves, their start.
RIDGES = [(392, 34, 310, 0.4), (418, 30, 260, 2.1), (444, 34, 330, 4.0), (474, 28, 240, 1.0),
          (506, 32, 360, 5.2), (544, 24, 280, 3.1), (588, 22, 420, 0.9)]
FAR, NEAR = (196, 108, 110), (28, 24, 46)


def mix(a, b, share):
    return tuple(x + (y - x) * share for x, y in zip(a, b))


def sky(x, y):
    height = y / HEIGHT
    color = SKY[-1][1]
    for (low, first), (high, second) in zip(SKY, SKY[1:]):
        if low <= height < high:
            color = mix(first, second, (height - low) / (high - low))
            break
    distance = math.hypot(x - SUN[0], y - SUN[1])
    if distance < 46:
        return (255, 238, 200)
    return mix(color, (255, 226, 170), 0.55 * math.exp(-(distance - 46) / 110))


def ridge(x, line, swing, length, start):
    return line - swing * (math.sin(x / length * 2 * math.pi + start)
                           + 0.35 * math.sin(x / length * 5.3 + start * 3))


def main():
    tops = [[ridge(x, *shape) for x in range(WIDTH)] for shape in RIDGES]
    colors = [mix(FAR, NEAR, i / (len(RIDGES) - 1)) for i in range(len(RIDGES))]
    rows = bytearray()
    for y in range(HEIGHT):
        rows.append(0)
        for x in range(WIDTH):
            color = sky(x, y) if y < 480 else NEAR
            for top, shade in zip(tops, colors):
                cover = min(max(y + 0.5 - top[x], 0), 1)
                if cover:
                    color = mix(color, shade, cover)
            rows += bytes(int(part) for part in color) + b"\xff"

    def chunk(kind, data):
        return (struct.pack(">I", len(data)) + kind + data
                + struct.pack(">I", zlib.crc32(kind + data)))

    with open(sys.argv[1], "wb") as file:
        file.write(b"\x89PNG\r\n\x1a\n"
                   + chunk(b"IHDR", struct.pack(">IIBBBBB", WIDTH, HEIGHT, 8, 6, 0, 0, 0))
                   + chunk(b"IDAT", zlib.compress(bytes(rows), 9)) + chunk(b"IEND", b""))


main()
