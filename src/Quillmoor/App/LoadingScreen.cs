/*
 * Shows progress, tips and a running figure while other code loads. PreparePictures can be called
 * ahead of time; PrepareLoading calls it again and then makes Contents active. SetLoadingMaxValue
 * begins a count, AddCurrentLoadingValue raises it, and LateFrame redraws the bar when the count
 * differs from the one last shown. Hide switches Contents off and releases the pictures, but keeps
 * the counts and the runner's paths for the next round.
 */
namespace Quillmoor;

/// <summary>Covers the inn while it is being built: its keeper hurries home over the moor. Whoever loads something adds to its one bar.</summary>
public sealed partial class LoadingScreen : SceneComponent
{
    private const float SecondsAPicture = .03f, SecondsATip = 2;
    /// <summary>
    /// Thirteen pictures at .03 seconds each make one round of .39 seconds. The files must be
    /// numbered from 0000 to 0012.
    /// </summary>
    private const int PictureCount = 13;

    public SceneObject Contents;

    /// <summary>Stands in for the landscape until that is painted.</summary>
    public Sprite Curtain;

    public ProgressBar LoadingProgressBar;
    public Label LoadingProgressValueLabel;
    public Label TipTitleLabel;
    public Label LoadingPlayTipLabel;

    /// <summary>Somebody on the run.</summary>
    public TextureWidget ThumbTexture;

    private List<PaintedLayer> landscape = [];
    private string[] runner = [];
    private int loadingMaxCount, loadedCount, shownCount, textureNumber;
    private float pictureTime, tipTime;

    /// <summary>
    /// One layer with a missing or released texture is enough to keep the curtain up. Before
    /// PreparePictures has run the list is empty, and the answer is false.
    /// </summary>
    public bool IsCurtained => Contents.Active && landscape.Exists(layer => layer.Picture.Texture is null or { IsReleased: true });

    /// <summary>Begins to paint beside the frames, so that the screen is whole when it comes.</summary>
    public void PreparePictures()
    {
        // Contents is normally still hidden at this point, so without the inactive flag the search
        // could miss the layers.
        landscape = Contents.FindAll<PaintedLayer>(inactive: true);
        landscape.ForEach(layer => layer.Prepare());
        // Halloween shares the plain pictures, giving Textures/loading0000 and so on. Any other
        // collaboration puts its lower-case name in front: a member called Abc would need
        // Textures/abc_loading0000.
        string prefix = CommonCalculator.GetCollaborationStatus(Game.EventInfo, TimeManager.Now) switch
        {
            CollaborationType.None or CollaborationType.Halloween => "loading",
            CollaborationType guest => guest.ToString().ToLowerInvariant() + "_loading",
        };
        string[] wanted = [.. Enumerable.Range(0, PictureCount).Select(number => FormattableString.Invariant($"Textures/{prefix}{number:0000}"))];
        // Here runner still holds the paths of the previous call, so just those that the new set
        // no longer uses are released. The head of the next loop then stores the new paths, once,
        // before it prepares them.
        foreach (string path in runner.Except(wanted)) BuiltInPictures.Release(path);
        foreach (string path in runner = wanted) BuiltInPictures.Prepare(path);
    }

    public void PrepareLoading()
    {
        PreparePictures();
        Contents.Active = true;
        TipTitleLabel.Text = TitleTexts.Tip;
        ShowProgress();
        ShowTip();
    }

    /// <summary>Empties the bar.</summary>
    /// <param name="maxCount">What fills it.</param>
    public void SetLoadingMaxValue(int maxCount)
    {
        loadingMaxCount = maxCount;
        loadedCount = 0;
        // No real count is -1, so the next LateFrame redraws the bar even though loadedCount is 0.
        shownCount = -1;
    }

    /// <summary>
    /// Leaves the drawing to LateFrame, so many additions within one frame cost a single redraw.
    /// Call SetLoadingMaxValue first, since it sets the count back to 0.
    /// </summary>
    public void AddCurrentLoadingValue(int value) => loadedCount += value;

    public void Hide()
    {
        // A second call releases nothing twice, and a call while the screen is hidden leaves
        // pictures prepared ahead of time alone.
        if (!Contents.Active) return;
        Contents.Active = false;
        landscape.ForEach(layer => layer.Release());
        Array.ForEach(runner, BuiltInPictures.Release);
    }

    protected override void LateFrame()
    {
        if (!Contents.Active) return;
        Curtain.Enabled = IsCurtained;
        if (loadedCount != shownCount) ShowProgress();
        if ((tipTime += GameTime.RealStep) > SecondsATip) ShowTip();
        // Leaves early in frames that are not due for a new picture, so work needed in each frame
        // belongs above. The time left over is carried on: with steps of .02 the second frame
        // reaches .04, changes the picture and keeps .01.
        if ((pictureTime += GameTime.RealStep) < SecondsAPicture) return;
        pictureTime -= SecondsAPicture;
        // Result is read only from a completed task, so the frame does not wait for painting. An
        // unfinished picture leaves the previous one standing, and the number still moves on.
        if (BuiltInPictures.Prepare(runner[textureNumber]) is { IsCompleted: true } painted) ThumbTexture.Texture = painted.Result;
        textureNumber = (textureNumber + 1) % PictureCount;
    }

    private void ShowProgress()
    {
        shownCount = loadedCount;
        // A maximum below 1 gives an empty bar instead of a division by zero, and a count beyond
        // the maximum stops at 1. The cast keeps the fraction: 5 of 8 gives .625, shown as 62.5%.
        float ratio = loadingMaxCount < 1 ? 0 : Math.Min(1, (float)loadedCount / loadingMaxCount);
        LoadingProgressBar.Value = ratio;
        LoadingProgressValueLabel.Text = $"{ratio * 100:0.0}%";
    }

    private void ShowTip()
    {
        // Starting again from zero gives a tip its full time, also when PrepareLoading shows it
        // and an earlier round had left some time over.
        tipTime = 0;
        LoadingPlayTipLabel.Text = Game.PlayTipLang.FindRandomly();
    }
}
