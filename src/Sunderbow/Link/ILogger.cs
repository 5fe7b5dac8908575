using System;

namespace Sunderbow.Tqx;

/// <summary>Takes the log of the connections. Formats have numbered placeholders.</summary>
public interface ILogger
{
    void Debug(string format, params object[] args);
    void Info(string format, params object[] args);
    void Warning(string format, params object[] args);
    void Error(string format, params object[] args);
    void Exception(Exception exception);
}
