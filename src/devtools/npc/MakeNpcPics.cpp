#include "devtools/npc/MakeNpcPics.h"

DESCRIBE(MakeNpcPics, Component) {}
