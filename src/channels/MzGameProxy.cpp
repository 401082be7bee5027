#include "channels/MzGameProxy.h"

DESCRIBE(MzGameProxy, Component) {}
