// The cells that a building takes, as tables tell them. A size that no map has would be searched
// and drawn without end, and reach beyond the map: such a building takes one cell.
#pragma once

namespace Conf {

template <class Row>
void keepOnMap(Row& row) {
  constexpr int longest = 44;  // cells of the map
  for (int* const size :
       {&row.buildingWidth, &row.buildingHeight, &row.colliderWidth, &row.colliderHeight}) {
    if (*size < 0 || *size > longest) *size = 1;
  }
  if constexpr (requires { row.colliderCenterX; }) {
    for (int* const place : {&row.colliderCenterX, &row.colliderCenterY}) {
      if (*place < -longest || *place > longest) *place = 0;
    }
  }
}

}  // namespace Conf
