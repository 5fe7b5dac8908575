/*
 * Raises the strain on a line gauge from 0.3 by 0.2 every 1.2 seconds until OnUpdate returns true;
 * the distance is strain times 800 and is hidden above a strain of 0.5.
 */
using Yarv.SampleWorld;

namespace Viewer;

static class FishingExhibits
{
    /// <summary>A line that bears more and more, until it breaks.</summary>
    public static void Gauge(Stage stage)
    {
        var gauge = stage.Show(LineGauge.Build(stage.Kit));
        gauge.Setup();
        Pull(0.3f);

        void Pull(float strain)
        {
            gauge.UpdateDistance(strain * 800);
            gauge.SetVisibleDistance(strain <= 0.5f);
            if (!gauge.OnUpdate(strain))
                gauge.After(1.2, () => Pull(strain + 0.2f));
        }
    }
}
