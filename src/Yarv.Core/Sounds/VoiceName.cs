using System.Text;

namespace Yarv;

/// <summary>Names of spoken lines and of the banks that hold them.</summary>
public static class VoiceName
{
    /// <summary>What a character says in play, at any place.</summary>
    public static string GetGeneralVoice(int voiceId, int id) => $"{GetGeneralCueSheet(voiceId)}_{id:D4}";

    public static string GetGeneralVoice(int voiceId, int id, int extraId) => $"{GetGeneralVoice(voiceId, id)}_{extraId}";

    /// <summary>As <see cref="GetGeneralVoice(int, int)"/>, without a new text.</summary>
    public static StringBuilder AppendGeneralVoice(this StringBuilder sb, int voiceId, int id) => sb.Append($"GEV_{voiceId:D8}_{id:D4}");

    /// <param name="cueSheetId">Above 0 for the further banks of one character.</param>
    public static string GetGeneralCueSheet(int voiceId, int cueSheetId = 0) =>
        cueSheetId == 0 ? $"GEV_{voiceId:D8}" : $"GEV_{voiceId:D8}@{cueSheetId:D2}";

    /// <summary>The bundle of <see cref="GetGeneralCueSheet"/>.</summary>
    public static string GetGeneralAsset(int voiceId) => $"gev_{voiceId:D8}";

    /// <summary>What a character says in a story scene.</summary>
    public static string GetScenarioVoice(int voiceId, int placeId, int oasisId, int id) =>
        $"{GetScenarioCueSheet(placeId, oasisId)}_{voiceId:D8}_{id:D4}";

    public static string GetScenarioVoice(int voiceId, int placeId, int oasisId, int id, int extraId) =>
        $"{GetScenarioVoice(voiceId, placeId, oasisId, id)}_{extraId}";

    public static string GetScenarioCueSheet(int placeId, int oasisId) => $"SCV_{placeId:D2}{oasisId:D2}";

    public static string GetScenarioAsset(int voiceId, int placeId, int oasisId) => $"scv_{placeId:D2}{oasisId:D2}_{voiceId:D8}";

    /// <summary>What a character says in an event of the season.</summary>
    public static string GetEventVoice(int voiceId, int eventId, int id) => $"ETV_{eventId:D4}_{voiceId:D8}_{id:D4}";

    public static string GetEventVoice(int voiceId, int eventId, int id, int extraId) => $"{GetEventVoice(voiceId, eventId, id)}_{extraId}";

    public static string GetEventAsset(int voiceId, int eventId) => $"etv_{eventId:D4}_{voiceId:D8}";

    /// <summary>What a character says anywhere else.</summary>
    public static string GetOtherVoice(int voiceId, int id) => $"{GetOtherCueSheet(voiceId)}_{id:D4}";

    public static string GetOtherVoice(int voiceId, int id, int extraId) => $"{GetOtherVoice(voiceId, id)}_{extraId}";

    public static string GetOtherAsset(int voiceId) => $"voc_{voiceId:D8}";

    public static string GetOtherCueSheet(int voiceId) => $"VOC_{voiceId:D8}";

    /// <summary>What a character says on the loading screen.</summary>
    public static string GetTipsVoice(int voiceId) => $"TPS_{voiceId:D8}";

    /// <summary>The bank in which a line lies, by the line's name.</summary>
    public static string GetVoiceCueSheetName(string cueName)
    {
        var name = cueName.ToLowerInvariant();
        var parts = name.Split('_');
        return parts[0] switch
        {
            "gev" or "voc" => $"{parts[0]}_{Number(parts[1]):D8}",
            "scv" or "etv" => $"{parts[0]}_{Number(parts[1]):D4}",
            "tps" => "tips",
            _ => name[..^5],        // without its number
        };
    }

    static int Number(string digits) => int.Parse(digits);
}
