/*
 * Tells three trigger moments apart; Enter is the default value, 0.
 */
namespace Quarnvale.Engine;

internal enum TriggerMoment
{
    Enter,
    Stay,
    Exit,
}
