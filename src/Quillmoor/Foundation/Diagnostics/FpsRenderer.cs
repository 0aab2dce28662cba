using System.Diagnostics;

namespace Quillmoor;

/// <summary>Shows developers how many pictures a second are drawn, and the chosen picture quality.</summary>
public sealed class FpsRenderer : SceneComponent
{
    public Label FpsLabel;

    public bool IsEnabled { get; set; } = true;

    public float UpdateIntervalInS { get; set; } = 1;

    public float FramesPerS { get; private set; }

    protected override void Started() => Run(CountPictures());

    /// <summary>By the wall clock: a step of the game always takes a sixtieth of a second of its own time.</summary>
    private IEnumerator<Wait> CountPictures()
    {
        while (true)
        {
            long began = Stopwatch.GetTimestamp();
            int frames = 0;
            double seconds;
            do
            {
                yield return Wait.Picture;
                frames++;
                seconds = Stopwatch.GetElapsedTime(began).TotalSeconds;
            }
            while (seconds < UpdateIntervalInS);

            FramesPerS = (float)(frames / seconds);
            ShowRate();
        }
    }

    private void ShowRate()
    {
        long quality = Game.GlobalObjects.SettingHolder.GetSettingValue(SettingDataLocalStorage.SettingTypes.Resolution);
        string rate = IsEnabled ? string.Create(CultureInfo.InvariantCulture, $"FPS {FramesPerS:f2}") : "";
        FpsLabel.Text = string.Create(CultureInfo.InvariantCulture, $"{rate}/{quality}");
    }
}
