/*
 * Makes one component reachable from other code by storing its pointer in a shared slot when it
 * wakes. The component must have woken before sInstance is used to get at its widgets.
 */
#include "unmade/tutorial/TutWidgetReference.h"

DESCRIBE(TutWidgetReference, Component) {
  PARTS(m_SOR_BuildButtonSprite, m_SOR_DefenseButtonSprite, m_SOR_2ndMenuGrid,
        m_SOR_BuildYesButtonSprite, m_SOR_BuildDiamondButtonSprite, m_SOR_TrainButtonSprite,
        m_SOR_TrainTroopCardsGrid, m_SOR_TrainDiamondButtonSprite, m_SOR_BattleButtonSprite,
        m_SOR_BattleMatchButtonSprite, m_SOR_BattleTroopCardsGrid, m_SOR_ResourceButtonSprite,
        m_SOR_EmpireButtonSprite, m_SOR_UICamera, m_SOR_ObjectUICamera);
}

TutWidgetReference* TutWidgetReference::sInstance() { return *live<TutWidgetReference>; }

void TutWidgetReference::onWake() { *live<TutWidgetReference> = this; }
