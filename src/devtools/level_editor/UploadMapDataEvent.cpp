#include "devtools/level_editor/UploadMapDataEvent.h"

DESCRIBE(UploadMapDataEvent, ZVSnsEvent) { CONSTANTS(api_name); }

void UploadMapDataEvent::setData() { NOT_BUILT(); }
