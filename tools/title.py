#!/usr/bin/env python3
"""Cuts the name of the game in capitals like those on old stones: title.py FILE.png"""
import math
import sys

import png

TEXT = "SEVEN HILLS"
HEIGHT = 132  # of a letter, in pixels
MARGIN = 26   # for the outline and the shadow
OUTLINE = 7
TOP, BOTTOM = (255, 248, 226), (244, 178, 104)
DARK = (46, 26, 62)
THICK, THIN, SERIF = 0.15, 0.07, 0.05


def stem(left, width):
    """An upright with feet at both ends; heights go from 0 to 1."""
    right, foot = left + width, 0.07
    return [[(left, 0), (right, 0), (right, 1), (left, 1)],
            [(left - foot, 0), (right + foot, 0), (right + 0.01, SERIF), (left - 0.01, SERIF)],
            [(left - foot, 1), (right + foot, 1), (right + 0.01, 1 - SERIF),
             (left - 0.01, 1 - SERIF)]]


def arm(right, low, high, tip):
    """A bar from the stem to the right; its tip reaches up (above 0) or down."""
    end = high + tip if tip > 0 else low + tip
    near = low if tip > 0 else high
    return [[(0.1, low), (right, low), (right, high), (0.1, high)],
            [(right - 0.09, near), (right, near), (right + 0.025, end), (right - 0.005, end)]]


def foot(middle, half):
    return [[(middle - half, 1), (middle + half, 1), (middle + half - 0.05, 1 - SERIF),
             (middle - half + 0.05, 1 - SERIF)]]


# The line of the S with half its width, from the upper end.
CURVE = [(0.50, 0.79, 0.012), (0.47, 0.88, 0.03), (0.39, 0.955, 0.036), (0.27, 0.972, 0.04),
         (0.15, 0.92, 0.056), (0.10, 0.79, 0.07), (0.15, 0.65, 0.082), (0.28, 0.545, 0.086),
         (0.42, 0.44, 0.086), (0.49, 0.30, 0.078), (0.45, 0.13, 0.06), (0.33, 0.036, 0.042),
         (0.19, 0.034, 0.036), (0.09, 0.11, 0.032), (0.05, 0.23, 0.012)]

# Polygons and width of each letter; the S is a curve.
LETTERS = {
    "E": (stem(0.08, THICK) + arm(0.50, 0.94, 1, -0.14) + arm(0.42, 0.49, 0.55, 0.08)
          + arm(0.42, 0.49, 0.55, -0.08) + arm(0.54, 0, 0.06, 0.16), 0.60),
    "V": ([[(0.06, 1), (0.23, 1), (0.47, 0.16), (0.40, -0.01)],
           [(0.68, 1), (0.75, 1), (0.44, -0.01), (0.40, -0.01), (0.38, 0.09)]]
          + foot(0.14, 0.16) + foot(0.71, 0.12), 0.85),
    "N": (stem(0.10, THIN)[:2] + stem(0.70, THIN)[:1] + foot(0.735, 0.12)
          + [[(0.02, 1), (0.22, 1), (0.77, 0.02), (0.77, -0.02), (0.72, -0.02), (0.10, 0.95)]],
          0.87),
    "H": (stem(0.08, THICK) + stem(0.60, THICK) + [[(0.1, 0.48), (0.7, 0.48), (0.7, 0.54),
                                                    (0.1, 0.54)]], 0.83),
    "I": (stem(0.08, THICK), 0.31),
    "L": (stem(0.08, THICK) + arm(0.52, 0, 0.06, 0.16), 0.58),
    "S": (None, 0.58),
    " ": ([], 0.34),
}
GAP = 0.09


def polygon_distance(polygon, x, y):
    """Below 0 inside."""
    nearest, inside = 9.0, False
    x1, y1 = polygon[-1]
    for x2, y2 in polygon:
        dx, dy = x2 - x1, y2 - y1
        share = min(max(((x - x1) * dx + (y - y1) * dy) / (dx * dx + dy * dy), 0), 1)
        nearest = min(nearest, math.hypot(x - x1 - share * dx, y - y1 - share * dy))
        if (y1 > y) != (y2 > y) and x < x1 + (y - y1) / dy * dx:
            inside = not inside
        x1, y1 = x2, y2
    return -nearest if inside else nearest


def smooth(points, steps=6):
    """More points on a soft line through these."""
    line = []
    for i in range(len(points) - 1):
        a, b, c, d = (points[min(max(i + k, 0), len(points) - 1)] for k in (-1, 0, 1, 2))
        for step in range(steps):
            t = step / steps
            line.append(tuple(
                0.5 * (2 * q + (r - p) * t + (2 * p - 5 * q + 4 * r - s) * t * t
                       + (3 * q - p - 3 * r + s) * t ** 3) for p, q, r, s in zip(a, b, c, d)))
    return line + [points[-1]]


S_LINE = smooth(CURVE)


def distance(letter, x, y):
    shapes = LETTERS[letter][0]
    if shapes is None:
        return min(math.hypot(x - px, y - py) - half for px, py, half in S_LINE)
    return min((polygon_distance(shape, x, y) for shape in shapes), default=9.0)


def mix(a, b, share):
    return tuple(p + (q - p) * share for p, q in zip(a, b))


def main():
    starts, width = [], 0.0
    for letter in TEXT:
        starts.append(width)
        width += LETTERS[letter][1] + GAP
    columns, lines = int(width * HEIGHT) + 2 * MARGIN, HEIGHT + 2 * MARGIN

    def nearest(column, line):
        x, y = (column + 0.5 - MARGIN) / HEIGHT, 1 - (line + 0.5 - MARGIN) / HEIGHT
        around = MARGIN / HEIGHT
        return HEIGHT * min((distance(letter, x - start, y) for letter, start in zip(TEXT, starts)
                             if -around < x - start < LETTERS[letter][1] + around), default=9.0)

    field = [[nearest(column, line) for column in range(columns)] for line in range(lines)]
    rows = bytearray()
    for line in range(lines):
        for column in range(columns):
            here = field[line][column]
            above = field[max(line - 5, 0)][column]
            fill = min(max(0.5 - here, 0), 1)
            edge = min(max(OUTLINE + 0.5 - here, 0), 1)
            shadow = 0.55 * min(max(1 - (above - OUTLINE) / 9, 0), 1)
            share = min(max((line - MARGIN) / HEIGHT, 0), 1)
            gold = mix(TOP, BOTTOM, share)
            color = mix(DARK, gold, fill)
            alpha = edge + (1 - edge) * shadow
            rows += bytes(int(part) for part in color) + bytes([int(255 * alpha)])
    png.write(sys.argv[1], columns, lines, bytes(rows))


main()
