/*
 * Describes ResourceCount as a QELObjectUI without listed fields; its methods consist of
 * NOT_BUILT() and read no argument.
 */
#include "game/ResourceCount.h"

DESCRIBE(ResourceCount, QELObjectUI) {}

void ResourceCount::Init(float /*yOffset*/, Resource /*resource*/, int /*count*/,
                         Vec3 /*position*/) {
  NOT_BUILT();
}

void ResourceCount::UpdateWorldPos() { NOT_BUILT(); }

void ResourceCount::onFrame() { NOT_BUILT(); }

void ResourceCount::Clear() { NOT_BUILT(); }
