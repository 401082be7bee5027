// Widgets of several screens that tutorials can point at.
#pragma once

#include "engine/object/Component.h"

class UiCamera;
class Widget;

// Only holds the references; what is done with them is up to the code that asks for the instance.
class TutWidgetReference : public Component {
 public:
  Ref<Widget> m_SOR_BuildButtonSprite, m_SOR_DefenseButtonSprite;
  // Grids are held as plain nodes, single buttons as widgets.
  Ref<Node> m_SOR_2ndMenuGrid;
  Ref<Widget> m_SOR_BuildYesButtonSprite, m_SOR_BuildDiamondButtonSprite, m_SOR_TrainButtonSprite;
  Ref<Node> m_SOR_TrainTroopCardsGrid;
  Ref<Widget> m_SOR_TrainDiamondButtonSprite, m_SOR_BattleButtonSprite,
      m_SOR_BattleMatchButtonSprite;
  Ref<Node> m_SOR_BattleTroopCardsGrid;
  Ref<Widget> m_SOR_ResourceButtonSprite, m_SOR_EmpireButtonSprite;
  std::vector<Ref<UiCamera>> m_SOR_UICamera;
  Ref<UiCamera> m_SOR_ObjectUICamera;  // of the bars above buildings

  // Gives the component that woke last, since onWake overwrites the slot without looking at its
  // old content.
  static TutWidgetReference* sInstance();
  void onWake() override;
  DESCRIBED(TutWidgetReference)
};
