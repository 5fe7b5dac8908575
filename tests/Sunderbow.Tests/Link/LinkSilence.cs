/*
 * Registers a logger that prints nothing, by a module initializer and so before any test of this
 * assembly runs.
 */
using System;
using System.Runtime.CompilerServices;
using Sunderbow.Tqx;

namespace Sunderbow.Tests;

/// <summary>Keeps thousands of expected warnings out of the test output.</summary>
sealed class LinkSilence : ILogger
{
    [ModuleInitializer]
    internal static void Register() => Logger.Register(new LinkSilence());

    /// <summary>
    /// The text is still put together, so a format that doesn't fit its arguments throws here.
    /// </summary>
    public void Debug(string format, params object[] args) => _ = string.Format(format, args);
    public void Info(string format, params object[] args) => _ = string.Format(format, args);
    public void Warning(string format, params object[] args) => _ = string.Format(format, args);
    public void Error(string format, params object[] args) => _ = string.Format(format, args);

    public void Exception(Exception exception)
    {
    }
}
