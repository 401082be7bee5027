/*
 * Gives the icon its present parent again, then rootDrag as its drag parent.
 */
#include "devtools/testers/UIDragTester.h"

#include "engine/object/Node.h"
#include "heroes/bag/UIItemRef.h"

DESCRIBE(UIDragTester, Component) { PARTS(uiRef, rootDrag); }

void UIDragTester::onStart() {
  uiRef->setParent(uiRef->node().parent(), false);
  uiRef->setDragParent(rootDrag);
}
