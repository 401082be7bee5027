/*
 * Keeps one shared list of component types and tells whether a node carries one of them.
 * GridCells::entries asks it for each node and drops those that do.
 */
#include "ui/grids/GridExceptionSprite.h"

#include "engine/object/Node.h"

DESCRIBE(GridExceptionSprite) {}

GridExceptionSprite* GridExceptionSprite::instance() {
  static Static<GridExceptionSprite> only;
  return &only.get();
}

bool GridExceptionSprite::HasExceptionScript(const Node* node) const {
  // A null node has no exception.
  return node && std::ranges::any_of(node->components(), [&](const Component* component) {
           return std::ranges::any_of(
               exceptionTypes, [&](const Type* type) { return component->type().is(*type); });
         });
}

void GridExceptionSprite::SetExceptionType(const Type& type) {
  // Types are compared by address, so registering one twice leaves a single entry.
  if (std::ranges::find(exceptionTypes, &type) == exceptionTypes.end()) {
    exceptionTypes.push_back(&type);
  }
}
