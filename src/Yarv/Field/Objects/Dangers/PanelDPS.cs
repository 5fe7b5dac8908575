using Engine;

namespace Yarv;

/// <summary>Floats over a <see cref="DpsStick"/> and tells what it has counted.</summary>
public sealed class PanelDPS : PanelBase
{
    [Stored] public Label Time;
    [Stored] public Label Dps;
    [Stored] public Label Totaldamage;

    (float Time, float Dps, int TotalDamage) shown = (-1, -1, -1);

    /// <summary>The key is for the field below.</summary>
    public override bool CheckBackKeyReact() => false;

    /// <param name="time">Seconds left.</param>
    public void Show(float time, float dps, int totalDamage)
    {
        if (shown == (time, dps, totalDamage))
            return;
        shown = (time, dps, totalDamage);
        Time.Text = time.ToString("F2");
        Dps.Text = dps.ToString("F2");
        Totaldamage.Text = totalDamage.ToString();
    }
}
