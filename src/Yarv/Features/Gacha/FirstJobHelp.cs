using System.Collections.Generic;
using System.Linq;
using Engine;

namespace Yarv;

/// <summary>Explains jobs to whoever wins the first one on this device.</summary>
static class FirstJobHelp
{
    const string Setting = "IsFirstGetJob";

    public static void Open(IEnumerable<ModelGachaResultItem> prizes)
    {
        if (!prizes.Any(static prize => prize is { Job.IsValid: true, IsNew: true }) || Settings.Int(Setting, 1) != 1)
            return;
        HelpDialog.OpenDialog("Job");
        Settings.Set(Setting, 0);
        Settings.Flush();
    }
}
