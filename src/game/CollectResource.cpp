/*
 * Describes CollectResource, an object UI with SelectOnUI as its handler; Init takes a height
 * offset and the kind of resource.
 */
#include "game/CollectResource.h"

DESCRIBE(CollectResource, QELObjectUI) { HANDLERS(SelectOnUI); }

void CollectResource::Init(float /*yOffset*/, Resource /*resource*/) { NOT_BUILT(); }

void CollectResource::UpdateWorldPos() { NOT_BUILT(); }

void CollectResource::onFrame() { NOT_BUILT(); }

void CollectResource::Clear() { NOT_BUILT(); }

void CollectResource::SelectOnUI() { NOT_BUILT(); }
