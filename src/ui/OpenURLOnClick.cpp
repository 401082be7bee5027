#include "ui/OpenURLOnClick.h"

DESCRIBE(OpenURLOnClick, Component) {}
