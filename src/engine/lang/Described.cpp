// Descriptions of the small value types, which templates and scripts fill by name.
#include "engine/reflect/Type.h"

DESCRIBE(Object) {}
DESCRIBE(Vec2) { FIELDS(x, y); }
DESCRIBE(Vec3) { FIELDS(x, y, z); }
DESCRIBE(Quat) { FIELDS(x, y, z, w); }
DESCRIBE(Mat4) {}
DESCRIBE(Rect) { FIELDS(x, y, width, height); }
DESCRIBE(Bounds) { FIELDS(min, max, empty); }
DESCRIBE(Ray) { FIELDS(origin, direction); }
DESCRIBE(Plane) { FIELDS(normal, distance); }
DESCRIBE(Color) { FIELDS(r, g, b, a); }
