#!/usr/bin/env python3
"""Paints one cloud with soft edges, lit from above: cloud.py FILE.png"""
import math
import sys

import png

WIDTH, HEIGHT = 480, 280
# Its puffs: x, y and radius.
PUFFS = [(92, 178, 62), (160, 122, 78), (246, 96, 84), (330, 124, 76), (396, 180, 58),
         (150, 196, 58), (238, 190, 74), (322, 198, 58)]
LIGHT, SHADE = (255, 255, 255), (188, 206, 226)


def pixel(x, y):
    """The puffs that bulge most towards the viewer give the colour; they melt into each other."""
    weights = lit = 0.0
    edge = -1.0
    for px, py, radius in PUFFS:
        inside = 1 - math.hypot(x - px, y - py) / radius
        edge = max(edge, inside * radius)
        if inside > 0:
            weight = math.exp(radius * math.sqrt(1 - (1 - inside) ** 2) / 11) - 1
            weights += weight
            lit += weight * (0.5 - 0.45 * (y - py) / radius)
    share = min(max(0.75 * lit / max(weights, 1e-6) + 0.55 * (1 - y / HEIGHT), 0), 1)
    color = tuple(round(a + (b - a) * share) for a, b in zip(SHADE, LIGHT))
    return bytes(color + (round(255 * min(max(edge / 14, 0), 1)),))


png.write(sys.argv[1], WIDTH, HEIGHT,
          b"".join(pixel(x + 0.5, y + 0.5) for y in range(HEIGHT) for x in range(WIDTH)))
