/*
 * Describes CollectGemAnim, whose Play takes a whole number, with two parts.
 */
#include "game/CollectGemAnim.h"

DESCRIBE(CollectGemAnim, Component) { PARTS(collectGemAnim, txtNumber); }

void CollectGemAnim::Play(int /*num*/) { NOT_BUILT(); }

void CollectGemAnim::onFrame() { NOT_BUILT(); }
