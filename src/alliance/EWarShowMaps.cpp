/*
 * Describes the map chooser, with main and home button groups, handlers for three home maps and
 * one for the war map.
 */
#include "alliance/EWarShowMaps.h"

namespace EWar {

DESCRIBE(EWarShowMaps, Component) {
  PARTS(mainBtns, homeBtns);
  // This part is given an explicit path, unlike those in PARTS, so moving or renaming the button
  // means changing the string too.
  PART(btnEWar, "btns/btnEWar");
  HANDLERS(OnHomeRootClick, OnHomeMapClick_1, OnHomeMapClick_2, OnHomeMapClick_3, OnEWarMapClick,
           OnClosedClick);
}

void EWarShowMaps::Open(Node* /*root*/) { NOT_BUILT(); }

void EWarShowMaps::OnHomeRootClick() { NOT_BUILT(); }

void EWarShowMaps::OnHomeMapClick_1() { NOT_BUILT(); }

void EWarShowMaps::OnHomeMapClick_2() { NOT_BUILT(); }

void EWarShowMaps::OnHomeMapClick_3() { NOT_BUILT(); }

void EWarShowMaps::OnEWarMapClick() { NOT_BUILT(); }

void EWarShowMaps::OnClosedClick() { NOT_BUILT(); }

void EWarShowMaps::onStart() { NOT_BUILT(); }

// The home map click handlers take no argument, so the slot number has to be filled in by the
// calling code.
void EWarShowMaps::EditHomeMap(int /*slot*/) { NOT_BUILT(); }

void EWarShowMaps::OpenEditor() { NOT_BUILT(); }

}  // namespace EWar
