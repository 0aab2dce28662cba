namespace Quillmoor;

/// <summary>Decides who holds the dungeon's camera: the party that it follows, or one of the plays of a run.</summary>
public sealed class ModuleDungeonCameraMoveControl
{
    private const float FollowSpeed = 5, SmallestStep = .005f;

    /// <summary>The stage is made to be seen from its middle, so the camera steps aside only where somebody would be cut off.</summary>
    private const float MostAside = 1.6f, LeastAside = .35f, AsideSpeed = 4;

    /// <summary>Beyond the body: hats, wings and weapons. More than the least way aside, or somebody would stay cut off for good.</summary>
    private const float Finery = .55f;

    /// <summary>How far up the field from the holder a foe has to stand: any nearer, and the skill bar would cover it.</summary>
    private const float LeastAhead = .5f;

    private PlayingCamType currentPlayingCamType;
    private FrameTask? deathOrRebirth;

    /// <summary>How far ahead of the holder the followed hero is kept; taken at the first step after a reset.</summary>
    private float? distZ;
    private bool isSteppingAside;

    public enum PlayingCamType { None, Enter, Clear, ActiveSkill, Death }

    public bool canAutoMoveCamera { get; private set; }

    /// <summary>True during any play, and after a clear or a death.</summary>
    public bool IsPlayingActiveSkillCamera => !canAutoMoveCamera;

    private static DungeonCameraController targetCamController => Game.CameraManager.DungeonCameraController;

    /// <summary>The hindmost of the living; of all, when none lives.</summary>
    public static HeroActor? FindEndmostHeroFromCamera(List<HeroActor> candidates)
    {
        HeroActor? endmost = null;
        foreach (HeroActor hero in candidates)
        {
            bool isBetter = endmost is null || (hero.AmIAlive == endmost.AmIAlive ? hero.Position.Z < endmost.Position.Z : hero.AmIAlive);
            if (isBetter) endmost = hero;
        }

        return endmost;
    }

    /// <summary>For a new stage: the rig goes back from wherever the last run has left it.</summary>
    public void Reset()
    {
        distZ = null;
        isSteppingAside = false;
        canAutoMoveCamera = false;
        currentPlayingCamType = PlayingCamType.None;
        targetCamController.ReturnToStart();
    }

    /// <summary>Gives the camera back to the party.</summary>
    public void Follow()
    {
        canAutoMoveCamera = true;
        currentPlayingCamType = PlayingCamType.None;
    }

    public void UpdateCameraPosition(StageData? section)
    {
        if (section?.LevelData is not { } level) return;
        Vector3 holder = targetCamController.CamPos;
        if (currentPlayingCamType == PlayingCamType.Death)
        {
            // The fight is over, and its last picture is that of the whole stage.
            isSteppingAside = true;
            targetCamController.SetCameraPosition(holder + Vector3.UnitX * StepAside(level, holder.X - LevelActorManager.DungeonPlace.X));
            return;
        }

        if (!canAutoMoveCamera || FindEndmostHeroFromCamera(level.FriendActors) is not { } hero) return;
        distZ ??= hero.Position.Z - holder.Z;
        float gap = MathF.Min(hero.Position.Z - distZ.Value, FindMostForward(level)) - holder.Z;
        float step = gap * Math.Min(1, FollowSpeed * GameTime.Step);
        float stepAside = StepAside(level, holder.X - LevelActorManager.DungeonPlace.X);
        if (Math.Abs(step) < SmallestStep) step = 0;
        if (step != 0 || stepAside != 0) targetCamController.SetCameraPosition(holder + new Vector3(stepAside, 0, step));
    }

    /// <summary>The last of a party may stand behind all foes, who have to stay in the picture as well.</summary>
    private static float FindMostForward(LevelData level)
    {
        float most = float.MaxValue;
        foreach (HeroActor foe in level.EnemyActors)
            if (foe.AmIAlive && IsOnTheField(foe)) most = MathF.Min(most, foe.Position.Z - foe.HeroActorSpec.BodyRadius - LeastAhead);
        return most;
    }

    /// <summary>
    /// How far the middle of the picture should lie from that of the stage, for all who fight to be seen. Wings move it only as far as nobody else is
    /// cut off for them.
    /// </summary>
    private static float FindAside(LevelData level)
    {
        float least = float.MinValue, most = float.MaxValue, leastForWings = least, mostForWings = most;
        foreach (List<HeroActor> side in (ReadOnlySpan<List<HeroActor>>)[level.FriendActors, level.EnemyActors])
            foreach (HeroActor body in side)
            {
                if (!IsOnTheField(body)) continue;
                float half = HalfWidthAt(body.Position), room = half - body.HeroActorSpec.BodyRadius - Finery;
                float roomForWings = body.AmIAlive ? MathF.Min(room, half - HalfSpanOf(body) - LeastAside) : room;
                float place = body.Position.X - LevelActorManager.DungeonPlace.X;
                least = MathF.Max(least, place - room);
                most = MathF.Min(most, place + room);
                leastForWings = MathF.Max(leastForWings, place - roomForWings);
                mostForWings = MathF.Min(mostForWings, place + roomForWings);
            }

        float aside = Within(leastForWings, mostForWings, 0);
        return Math.Clamp(Within(least, most, aside), -MostAside, MostAside);
    }

    /// <summary>The middle, where not everybody has room.</summary>
    private static float Within(float least, float most, float aside) => least <= most ? Math.Clamp(aside, least, most) : (least + most) / 2;

    /// <summary>Also whoever is falling, until the body is gone.</summary>
    private static bool IsOnTheField(HeroActor body) => body.Exists() && (body.AmIAlive ? body.Status.IsInBattle : !body.isKilled);

    /// <summary>The wings of a dragon reach far beyond its body.</summary>
    private static float HalfSpanOf(HeroActor body) =>
        body.BaseModelObjects.FirstOrDefault()?.Get<MeshBody>()?.Mesh is { } mesh
            ? MathF.Max(mesh.Highest.X, -mesh.Lowest.X) * body.Owner.WorldScale.X : 0;

    private static float HalfWidthAt(Vector3 place)
    {
        Camera camera = Game.CameraManager.DungeonCamera;
        const float shape = (float)InterfaceRoot.ReferenceWidth / InterfaceRoot.ReferenceHeight;
        return camera.WorldToView(place).Z * MathF.Tan(float.DegreesToRadians(camera.FieldOfView / 2)) * shape;
    }

    private float StepAside(LevelData level, float now)
    {
        float way = FindAside(level) - now;
        isSteppingAside = Math.Abs(way) > (isSteppingAside ? SmallestStep * 10 : LeastAside);
        return isSteppingAside ? way * Math.Min(1, AsideSpeed * GameTime.Step) : 0;
    }

    public IEnumerator<Wait> PlayDungeonEnterCamera()
    {
        Begin(PlayingCamType.Enter);
        Game.GlobalEffectSoundManager.PlayCombatReadySound();
        yield return Wait.For(targetCamController.Fly(DungeonCameraClips.Enter));
        Follow();
    }

    /// <summary>Cuts back to where the party poses, and stays there.</summary>
    public IEnumerator<Wait> PlayDungeonClearCamera()
    {
        Begin(PlayingCamType.Clear);
        targetCamController.ReturnToStart();
        yield return Wait.For(targetCamController.Fly(DungeonCameraClips.Clear));
    }

    /// <summary>One skill in four gets no flight.</summary>
    public IEnumerator<Wait> PlayDungeonUseActiveSkillCamera(HeroActor targetActor)
    {
        int draw = Game.RandomGenerator.Next(DungeonCameraClips.Skills.Count + 1);
        if (draw == 0) yield break;
        bool isAwayAlready = currentPlayingCamType == PlayingCamType.ActiveSkill;
        Begin(PlayingCamType.ActiveSkill);
        if (!isAwayAlready) targetCamController.SaveCameraState();
        targetCamController.SetCameraPosition(targetActor.Position);
        yield return Wait.For(targetCamController.Fly(DungeonCameraClips.Skills[draw - 1]));
        RestoreCamera();
    }

    public IEnumerator<Wait> PlayDeathCamera()
    {
        Begin(PlayingCamType.Death);
        yield return Wait.For(PlayOnRig(targetCamController.PlayDeathCamera()));
    }

    public IEnumerator<Wait> PlayRebirthCamera()
    {
        yield return Wait.For(PlayOnRig(targetCamController.PlayRebirthCamera()));
        Follow();
    }

    public void RestoreCamera()
    {
        targetCamController.RestoreCameraState();
        Follow();
    }

    public void StopPlayingCamAndRestoreState()
    {
        if (currentPlayingCamType is PlayingCamType.Enter or PlayingCamType.Clear or PlayingCamType.ActiveSkill)
        {
            DebugPellix.LogError("ERROR : PLEASE NOTIFY TO PROGRAMMER");
        }
        else if (currentPlayingCamType == PlayingCamType.Death && deathOrRebirth is not null)
        {
            deathOrRebirth.Stop();
            targetCamController.SetDeathOrRebirthCameraDefault();
        }
    }

    private void Begin(PlayingCamType type)
    {
        canAutoMoveCamera = false;
        StopPlayingCamAndRestoreState();
        currentPlayingCamType = type;
        Game.CameraManager.ResetShaking(ScreenType.ScenarioDungeon);
    }

    private IEnumerator<Wait> PlayOnRig(IEnumerator<Wait> move)
    {
        deathOrRebirth = targetCamController.Run(move);
        yield return Wait.For(deathOrRebirth);
        deathOrRebirth = null;
    }
}
