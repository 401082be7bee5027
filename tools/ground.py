#!/usr/bin/env python3
"""Paints the ground of the home base as the camera sees it, from above: ground.py FILE.png

A square of 72 by 72 world units, turned by 45 degrees: an island in the sea, and on it the lawn of
44 by 44 cells on which the city is built."""
import math
import sys

import png

SIZE, UNITS = 1440, 72
LAWN = ((140, 184, 92), (134, 178, 88))
MEADOW, WOOD = (118, 160, 80), (96, 140, 74)
SAND, WET_SAND, FOAM = (232, 212, 158), (206, 184, 132), (222, 240, 238)
SHALLOW, DEEP = (110, 196, 204), (44, 124, 168)


def mix(a, b, share):
    share = min(max(share, 0), 1)
    return tuple(x + (y - x) * share for x, y in zip(a, b))


def waves(x, y, length, seed):
    """A soft pattern between -1 and 1."""
    return (math.sin(x / length + seed) * math.cos(y / length * 1.3 - seed * 2)
            + math.sin((x + y) / length * 0.7 + seed * 3)) / 2


def color(right, far):
    x, z = (right - far) * math.sqrt(0.5), (right + far) * math.sqrt(0.5)
    half = 22
    if abs(x) < half and abs(z) < half:
        shade = mix(LAWN[0], WOOD, 0.18 * waves(x, z, 6, 1) ** 2)
        if (math.floor(x) + math.floor(z)) % 2:
            shade = mix(shade, LAWN[1], 0.75)
        border = half - max(abs(x), abs(z))
        return mix(MEADOW, shade, border * 2)
    # How far the coast is, in units; the corners of the lawn reach almost to it.
    coast = 34.5 - (abs(right) ** 3 + abs(far) ** 3) ** (1 / 3) + 0.7 * waves(right, far, 2.5, 2)
    if coast > 1.6:
        return mix(MEADOW, WOOD, 0.5 + 0.9 * waves(x, z, 2.2, 4))
    if coast > 1.1:
        return mix(SAND, MEADOW, (coast - 1.1) * 2)
    if coast > 0:
        return mix(WET_SAND, SAND, coast * 2)
    if coast > -0.18:
        return FOAM
    return mix(SHALLOW, DEEP, -coast / 3.5 + 0.1 * waves(right, far, 1.1, 7))


def main():
    rows = bytearray()
    step = UNITS / SIZE
    for row in range(SIZE):
        far = UNITS / 2 - (row + 0.5) * step
        for column in range(SIZE):
            rows += bytes(int(part) for part in color((column + 0.5) * step - UNITS / 2, far))
    png.write(sys.argv[1], SIZE, SIZE, bytes(rows))


main()
