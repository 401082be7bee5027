#!/usr/bin/env python3
"""Paints the crest that a hero's look puts on the helmet: crest.py RRGGBB FILE.png

The picture is as large as that of a figure, which stands before it."""
import math
import sys

import png

SIZE = 200  # pixels, for 100 units of a figure's picture
MIDDLE = (50, 33)  # of the head
LENGTH, FEATHERS, SPREAD = 27, 9, 220
OUTLINE = 1.8
COLOR = tuple(int(sys.argv[1][i:i + 2], 16) for i in (0, 2, 4))


def pixel(x, y):
    """Feathers spread from the middle to both sides and upwards, each with a round end."""
    dx, dy = x - MIDDLE[0], MIDDLE[1] - y
    turn = (math.degrees(math.atan2(dx, dy)) / SPREAD + 0.5) * FEATHERS
    if not 0 <= turn < FEATHERS:
        return bytes(4)
    aside = abs(turn % 1 - 0.5) * 2  # 0 along the middle of the feather, 1 between two
    radius = math.hypot(dx, dy)
    inside = LENGTH - 3.5 * aside ** 2 - radius
    light = 0.6 + 0.4 * radius / LENGTH - 0.35 * aside ** 4
    if inside < OUTLINE:
        light = 0.3
    return bytes(round(part * light) for part in COLOR) + bytes(
        [round(255 * min(max(inside * 2, 0), 1))])


png.write(sys.argv[2], SIZE, SIZE,
          b"".join(pixel((x + 0.5) / 2, (y + 0.5) / 2) for y in range(SIZE) for x in range(SIZE)))
