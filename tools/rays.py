#!/usr/bin/env python3
"""Paints the rays of light behind something great: rays.py FILE.png"""
import math
import sys

import png

SIZE, RAYS = 400, 16
GOLD, WHITE = (255, 206, 92), (255, 250, 226)


def pixel(x, y):
    """Rays of two lengths, brightest in the middle."""
    distance = math.hypot(x, y) / (SIZE / 2)
    angle = math.atan2(y, x)
    reach = 1 if math.cos(angle * RAYS / 2) > 0 else 0.8
    fade = max(1 - distance / reach, 0)
    edge = math.cos(angle * RAYS) * distance * SIZE / RAYS / 2  # sharp sides
    light = fade ** 0.4 * min(max(0.5 + edge, 0.15), 1) + max(0.6 - distance, 0)
    color = (round(g + (w - g) * fade ** 2) for g, w in zip(GOLD, WHITE))
    return bytes((*color, round(255 * min(light, 1))))


half = SIZE / 2 - 0.5
png.write(sys.argv[1], SIZE, SIZE,
          b"".join(pixel(x - half, y - half) for y in range(SIZE) for x in range(SIZE)))
