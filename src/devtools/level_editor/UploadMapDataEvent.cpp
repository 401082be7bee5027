#include "devtools/level_editor/UploadMapDataEvent.h"

DESCRIBE(UploadMapDataEvent, ZVSnsEvent) {}
