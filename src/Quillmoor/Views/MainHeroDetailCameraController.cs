namespace Quillmoor;

/// <summary>
/// The studio in which heroes pose for windows. Windows lie on top of each other, so their heroes form a stack whose top is shown.
/// A body takes some frames to make; requests wait for their turn.
/// </summary>
public sealed class MainHeroDetailCameraController : SceneComponent
{
    private const float FadeSeconds = .2f;

    /// <summary>From the stand's axis to the sides of the narrowest picture that windows show.</summary>
    private const float Room = 1.26f;

    private readonly Stack<ActorInfo> actorStack = [];
    private readonly List<HeroPushRequest> pushRequestQueue = [];

    public SceneObject DecoLight;

    /// <summary>The stand.</summary>
    public SceneObject NormalBaseObject;

    public Camera HeroDetailCamera;

    private Quaternion normalBaseObjectInitRotation;

    public TextureWidget? WinHeroDetailTexture { get; private set; }

    public TextureWidget? WinHeroHireTexture { get; private set; }

    public int ActorCount => actorStack.Count;

    public void SetWinHeroDetailTexture(TextureWidget? texture) => WinHeroDetailTexture = texture;

    public void SetWinHeroHireTexture(TextureWidget? texture) => WinHeroHireTexture = texture;

    public void ResetRenderTexture(RenderTexture texture)
    {
        HeroDetailCamera.Target = texture;
        if (WinHeroDetailTexture.Exists()) WinHeroDetailTexture.Texture = texture;
        if (WinHeroHireTexture.Exists()) WinHeroHireTexture.Texture = texture;
    }

    public bool IsPushingCharacter() => pushRequestQueue.Count > 0;

    public HeroActor? GetActorOfTopActorStack() => actorStack.TryPeek(out ActorInfo? top) ? top.Actor : null;

    public SceneObject? GetBaseObjectOfTopActor() => actorStack.Count > 0 ? NormalBaseObject : null;

    /// <summary>Ends at once when another hero is being built. The building goes on even if the caller goes away.</summary>
    public IEnumerator<Wait> PushHeroRequest(HeroSpec heroSpec, Color backgroundColor, bool showDecoLight)
    {
        bool isPushing = IsPushingCharacter();
        pushRequestQueue.Add(new(heroSpec, backgroundColor, showDecoLight));
        if (!isPushing) yield return Wait.ForOutcome(Run(PushQueuedHeroes()));
    }

    /// <summary>While heroes are being built, takes back the newest of them, and never one that already stands.</summary>
    public void PopActorRequest()
    {
        if (IsPushingCharacter()) pushRequestQueue.FindLast(request => !request.IsCancelled)?.IsCancelled = true;
        else if (actorStack.Count > 0) PopActor();
    }

    protected override void Started()
    {
        normalBaseObjectInitRotation = NormalBaseObject.LocalRotation;
        HeroDetailCamera.Owner.Active = false;
    }

    private IEnumerator<Wait> PushQueuedHeroes()
    {
        while (IsPushingCharacter())
        {
            HeroPushRequest request = pushRequestQueue[0];
            FrameTask push = Run(PushHero(request));
            yield return Wait.ForOutcome(push);
            if (push.HasFailed) ShowTop();
            else if (request.IsCancelled) PopActor();
            pushRequestQueue.RemoveAt(0);
        }
    }

    private IEnumerator<Wait> PushHero(HeroPushRequest request)
    {
        HeroDetailCamera.Owner.Active = true;
        GetActorOfTopActorStack()?.Owner.Active = false;
        ActorContainer made = new();
        yield return Wait.For(Game.ActorController.CreateActor(request.Spec.ActorName, made, isCloseUp: true));
        HeroActor actor = made.Actor ?? throw new InvalidOperationException($"{request.Spec.UniqueName} has no body to show.");
        actor.InitBase();
        actor.InitEffectSystem();
        yield return Wait.For(actor.EffectManager.LoadEffectsForDetailView());

        // It stays out of sight for a frame, so that its first picture already shows the pose.
        actor.EffectManager.AdditionalEffectManager.AddAuraEffect();
        Play(actor, "Idle_01");
        yield return Wait.Frame;

        actor.Owner.SetParent(NormalBaseObject, Keep.Local);
        actor.Owner.LocalPosition = default;
        actor.Owner.LocalRotation = Quaternion.Identity;
        actor.Owner.LocalScale *= MathF.Min(1, Room / ReachOf(actor));
        NormalBaseObject.LocalRotation = normalBaseObjectInitRotation;
        HeroDetailCamera.Background = request.BGColor;
        actorStack.Push(new(actor, request.BGColor));
        if (DecoLight.Children.Count == 0) EffectProcedure.CreateHeroStandLight(DecoLight);
        DecoLight.Active = request.ShowDecoLight;
    }

    /// <summary>How far a hero's weapons stick out, whichever way the player turns it.</summary>
    private static float ReachOf(HeroActor actor)
    {
        float furthest = 0;
        foreach (MeshBody body in actor.Owner.FindAll<MeshBody>())
        {
            if (body is not { DrawnMaterial.Shading: Shading.Body, Mesh: { } mesh, Bones: { } bones }) continue;
            Vector3 foot = actor.Owner.Position;
            Matrix4x4 place = body.Owner.Matrix;
            Matrix4x4[] posed = [.. bones.Select(bone => bone * place)];
            for (int i = 0; i < mesh.Positions.Length; i++)
            {
                Vector3 at = Vector3.Transform(mesh.Positions[i], posed[(int)(mesh.Coordinates[i].X + .5f)]) - foot;
                furthest = MathF.Max(furthest, at.X * at.X + at.Z * at.Z);
            }
        }

        return MathF.Sqrt(furthest);
    }

    /// <summary>The camera stays off until the next push.</summary>
    private void PopActor()
    {
        HeroDetailCamera.Owner.Active = false;
        DecoLight.Active = false;
        if (!actorStack.TryPop(out ActorInfo? top)) throw new InvalidOperationException("ActorStack cannot be 0 when trying pop");

        HeroDetailCamera.Background = Color.Clear;
        ActorControl actors = Game.ActorController;
        actors.UnloadMaterials(top.Actor.Owner);
        top.Actor.Owner.DestroyNow();
        actors.UnloadPrefabs(top.Actor.HeroActorSpec.PrefabName);
        ShowTop();
    }

    private void ShowTop()
    {
        if (!actorStack.TryPeek(out ActorInfo? top)) return;

        top.Actor.Owner.Active = true;
        NormalBaseObject.LocalRotation = normalBaseObjectInitRotation;
        HeroDetailCamera.Background = top.BackgroundColor;
        Play(top.Actor, "Idle_01");
    }

    private void Play(HeroActor actor, string clip) =>
        actor.actionControl.PlayAnimationByRealTime(actor, clip, AnimationCompleteHandler, FadeSeconds);

    private void AnimationCompleteHandler(Actor actor)
    {
        if (GetActorOfTopActorStack() is { } top && top == actor) Play(top, "Stand_01");
    }

    private sealed record ActorInfo(HeroActor Actor, Color BackgroundColor);

    private sealed record HeroPushRequest(HeroSpec Spec, Color BGColor, bool ShowDecoLight)
    {
        public bool IsCancelled { get; set; }
    }
}
