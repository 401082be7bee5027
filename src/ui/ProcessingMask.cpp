#include "ui/ProcessingMask.h"

DESCRIBE(ProcessingMask, Component) {}
