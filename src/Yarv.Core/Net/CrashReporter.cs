/*
 * Passes notes and error reports on to CrashLog, but only once EnableReport has set the shared
 * flag, which ExceptionReporter does when it is enabled. The setters all go through Note, which
 * drops the value while the flag is off, so a value set too early is missing until it is set
 * again.
 */
using Engine;

namespace Yarv;

/// <summary>Notes what the game is doing, for the reports of errors.</summary>
public static class CrashReporter
{
    static bool isEnable;

    /// <summary>Nothing is noted or reported before.</summary>
    public static void EnableReport() => isEnable = true;

    public static void SetUserInfo(int userId, string? userName)
    {
        Note("UserId", $"{userId}");
        Note("UserName", userName ?? "");
    }

    public static void SetAPIRequest(string url) => Note("APIRequestURL", url);

    public static void SetAPIRequestStatus(bool requesting) => Note("APIRequesting", $"{requesting}");

    public static void SetLoadingBundle(string bundleName) => Note("LoadingBundle", bundleName);

    public static void SetQuestId(int questId) => Note("QuestId", $"{questId}");

    public static void SetFieldId(int fieldId) => Note("FieldId", $"{fieldId}");

    public static void SetScene(string sceneName) => Note("Scene", sceneName);

    /// <summary>
    /// ExceptionReporter calls this straight from its log callback, so it may run on any thread.
    /// </summary>
    public static void ReportException(string? log, string? stack)
    {
        if (isEnable)
            CrashLog.Report($"{log}\n{stack}");
    }

    static void Note(string key, string value)
    {
        if (isEnable)
            CrashLog.Note(key, value);
    }
}
