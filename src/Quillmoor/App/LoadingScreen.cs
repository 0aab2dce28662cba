namespace Quillmoor;

/// <summary>Covers the inn while it is being built. Whoever loads something adds to its one bar.</summary>
public sealed partial class LoadingScreen : SceneComponent
{
    private const float SecondsAPicture = .03f, SecondsATip = 2;
    private const int PictureCount = 13;

    public SceneObject Contents;
    public ProgressBar LoadingProgressBar;
    public Label LoadingProgressValueLabel;
    public Label LoadingPlayTipLabel;

    /// <summary>Somebody on the run.</summary>
    public TextureWidget ThumbTexture;

    private bool isStarted;
    private int loadingMaxCount, loadedCount, textureNumber;
    private string textureNameprefix = "";
    private float pictureTime;

    public void PrepareLoading()
    {
        isStarted = true;
        Contents.Active = true;
        textureNameprefix = CommonCalculator.GetCollaborationStatus(GameInstance.Instance.EventInfo, TimeManager.Now) switch
        {
            CollaborationType.None or CollaborationType.Halloween => "loading",
            CollaborationType guest => guest.ToString().ToLowerInvariant() + "_loading",
        };
        Run(ShowProgress());
        Run(ShowTips());
    }

    /// <summary>Empties the bar.</summary>
    /// <param name="maxCount">What fills it.</param>
    public void SetLoadingMaxValue(int maxCount) => (loadingMaxCount, loadedCount) = (maxCount, 0);

    public void AddCurrentLoadingValue(int value) => loadedCount += value;

    public void Hide()
    {
        isStarted = false;
        Contents.Active = false;
    }

    protected override void EachFrame()
    {
        if (!Contents.Active || (pictureTime += GameTime.RealStep) < SecondsAPicture) return;
        pictureTime -= SecondsAPicture;
        ThumbTexture.Texture = BuiltInPictures.Load(string.Create(CultureInfo.InvariantCulture, $"Textures/{textureNameprefix}{textureNumber:0000}"));
        textureNumber = (textureNumber + 1) % PictureCount;
    }

    private IEnumerator<Wait> ShowProgress()
    {
        while (isStarted)
        {
            float ratio = loadingMaxCount < 1 ? 0 : Math.Min(1, (float)loadedCount / loadingMaxCount);
            LoadingProgressBar.Value = ratio;
            LoadingProgressValueLabel.Text = string.Create(CultureInfo.InvariantCulture, $"{ratio * 100:0.0}%");
            yield return Wait.Frame;
        }
    }

    private IEnumerator<Wait> ShowTips()
    {
        while (isStarted)
        {
            LoadingPlayTipLabel.Text = GameInstance.Instance.PlayTipLang.FindRandomly();
            yield return Wait.RealSeconds(SecondsATip);
        }
    }
}
