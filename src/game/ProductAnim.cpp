#include "game/ProductAnim.h"

DESCRIBE(ProductAnim, ObjectAnim) {}

DESCRIBE(BlackIronAnim, ProductAnim) {}
