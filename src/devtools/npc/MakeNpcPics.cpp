#include "devtools/npc/MakeNpcPics.h"

#include "engine/time/Routine.h"

DESCRIBE(MakeNpcPics, Component) {}

Ref<MakeNpcPics> MakeNpcPics::instance() { NOT_BUILT(); }

void MakeNpcPics::MakePics() { NOT_BUILT(); }

Routine MakeNpcPics::getNpcUids() { NOT_BUILT(); }

void MakeNpcPics::GetNextUid() { NOT_BUILT(); }

void MakeNpcPics::TakeScreenshot() { NOT_BUILT(); }

void MakeNpcPics::FixedWallLevels() { NOT_BUILT(); }

void MakeNpcPics::SaveScreenshot() { NOT_BUILT(); }
