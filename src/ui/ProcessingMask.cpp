/*
 * Describes ProcessingMask as a component with a delay and its graphics as parts.
 */
#include "ui/ProcessingMask.h"

DESCRIBE(ProcessingMask, Component) { PARTS(m_Delay, m_Graphics); }

void ProcessingMask::Show() { NOT_BUILT(); }

void ProcessingMask::Hide() { NOT_BUILT(); }

bool ProcessingMask::IsActive() { NOT_BUILT(); }

void ProcessingMask::onWake() { NOT_BUILT(); }
