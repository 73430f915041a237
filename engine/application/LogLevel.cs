/*
 * Grades log lines; Log puts the level's name before remembered ones, except for Message.
 */
namespace Quarnvale.Engine;

public enum LogLevel
{
    Message,
    Warning,
    Error,
}
