#!/usr/bin/env python3
"""Paints the dusk over seven hills that stands behind the first screens: dusk.py FILE.png

On the hills stand a temple before the sun, an aqueduct and a walled town, as outlines."""
import math
import sys

import png

WIDTH, HEIGHT = 1280, 640
SKY = [(0.0, (38, 34, 84)), (0.35, (108, 62, 120)), (0.6, (226, 118, 98)), (0.78, (252, 196, 128))]
SUN = (872, 392)
# Of each ridge, the farthest first: height of its line, swing, length of its waves, their start.
RIDGES = [(392, 34, 310, 0.4), (418, 30, 260, 2.1), (444, 34, 330, 4.0), (474, 28, 240, 1.0),
          (506, 32, 360, 5.2), (544, 24, 280, 3.1), (588, 22, 420, 0.9)]
BEHIND = 2  # the ridge that hides the feet of the buildings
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


def box(left, right, low, high):
    return lambda x, y: left <= x <= right and low <= y <= high


def gable(left, right, low, high):
    middle, half = (left + right) / 2, (right - left) / 2
    return lambda x, y: low <= y <= high - abs(x - middle) / half * (high - low)


def arches(left, right, width, low, high):
    """A wall with a row of round arches through it."""
    def inside(x, y):
        if not (left <= x <= right and low <= y <= high):
            return False
        across, rise = (x - left) % width - width / 2, y - (high - 5 - width * 0.38)
        return abs(across) > width * 0.38 or (rise > 0 and math.hypot(across, rise) > width * 0.38)
    return inside


def cypress(middle, low, high):
    return lambda x, y: low <= y <= high and abs(x - middle) < 5 * math.sin(
        math.pi * min(1, 0.15 + 0.85 * (high - y) / (high - low)))


def temple(left, ground, size):
    """Steps, eight columns and a gable."""
    wide = 110 * size
    parts = [box(left - 6 * size, left + wide + 6 * size, ground - 40, ground + 4 * size),
             box(left - 3 * size, left + wide + 3 * size, ground, ground + 8 * size),
             box(left - 2 * size, left + wide + 2 * size, ground + 44 * size, ground + 51 * size),
             gable(left - 5 * size, left + wide + 5 * size, ground + 51 * size, ground + 73 * size)]
    for i in range(8):
        start = left + i * (wide - 7 * size) / 7
        parts.append(box(start, start + 7 * size, ground, ground + 46 * size))
    return parts


def town(left, ground):
    parts = [box(left, left + 150, ground - 40, ground + 16)]
    for at, wide, high in [(0, 16, 34), (40, 22, 44), (78, 14, 30), (106, 26, 38), (136, 16, 32)]:
        parts.append(box(left + at, left + at + wide, ground, ground + high))
    parts += [gable(left + 36, left + 66, ground + 44, ground + 56),
              gable(left + 102, left + 136, ground + 38, ground + 49)]
    parts += [box(left + at, left + at + 5, ground, ground + 20) for at in range(0, 150, 10)]
    return parts


# Heights count upwards from the lower edge.
BUILDINGS = (temple(817, 240, 1) + [cypress(792, 188, 268), cypress(778, 178, 250),
                                    cypress(952, 186, 266), cypress(967, 176, 248)]
             + town(456, 234) + [arches(236, 460, 28, 140, 226)])


def built(x, y):
    """How much of a pixel a building covers."""
    height = HEIGHT - y
    if not 140 < height < 315:
        return 0
    spots = [(i + 0.5) / 3 for i in range(3)]
    hits = sum(any(part(x + i, height - j) for part in BUILDINGS) for i in spots for j in spots)
    return hits / 9


def main():
    tops = [[ridge(x, *shape) for x in range(WIDTH)] for shape in RIDGES]
    colors = [mix(FAR, NEAR, i / (len(RIDGES) - 1)) for i in range(len(RIDGES))]
    rows = bytearray()
    for y in range(HEIGHT):
        for x in range(WIDTH):
            color = sky(x, y) if y < 480 else NEAR
            for i, (top, shade) in enumerate(zip(tops, colors)):
                cover = built(x, y) if i == BEHIND else 0
                if cover:
                    color = mix(color, mix(shade, NEAR, 0.12), cover)
                cover = min(max(y + 0.5 - top[x], 0), 1)
                if cover:
                    color = mix(color, shade, cover)
            rows += bytes(int(part) for part in color) + b"\xff"
    png.write(sys.argv[1], WIDTH, HEIGHT, bytes(rows))


main()
