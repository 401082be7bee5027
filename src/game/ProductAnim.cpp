/*
 * Describes two animation classes, the second derived from the first, so a BlackIronAnim has
 * ProductEffect as well as its own AutoAnim.
 */
#include "game/ProductAnim.h"

DESCRIBE(ProductAnim, ObjectAnim) { PARTS(ProductEffect); }

void ProductAnim::SetIdle() { NOT_BUILT(); }

void ProductAnim::SetDestory() { NOT_BUILT(); }

void ProductAnim::SetInUpdate() { NOT_BUILT(); }

void ProductAnim::SetProdect() { NOT_BUILT(); }

DESCRIBE(BlackIronAnim, ProductAnim) { PARTS(AutoAnim); }

void BlackIronAnim::AutoPlay() { NOT_BUILT(); }
