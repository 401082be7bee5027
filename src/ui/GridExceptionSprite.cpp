/*
 * Describes a plain type with no base, reached through instance(). HasExceptionScript is const, so
 * asking about a node leaves the object's state alone.
 */
#include "ui/GridExceptionSprite.h"

DESCRIBE(GridExceptionSprite) {}

GridExceptionSprite* GridExceptionSprite::instance() { NOT_BUILT(); }

bool GridExceptionSprite::HasExceptionScript(const Node* /*node*/) const { NOT_BUILT(); }

void GridExceptionSprite::SetExceptionType(const Type& /*type*/) { NOT_BUILT(); }
