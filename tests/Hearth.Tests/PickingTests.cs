/*
 * Checks what a ray hits and that camera and ray agree with each other. Tests place colliders
 * along the z axis, send rays from z 0 and read the hits that Picking.Along leaves in the given
 * list. Nothing is stepped or drawn, so colliders must be found as soon as they have been added.
 */
namespace Hearth.Tests;

public sealed class PickingTests : EngineTest
{
    [Fact]
    public void HitsComeNearToFarAndSkipWhatIsOff()
    {
        List<Hit> hits = [];
        // Added out of order and with one switched off, so neither the sorting nor the skipping
        // can pass by chance.
        foreach ((string name, float z, bool on) in ((string, float, bool)[])[("far", 9, true), ("off", 5, false), ("near", 3, true)])
            new SceneObject(name, 0, 0, z).Add(new BoxCollider { Enabled = on });
        new SceneObject("rod", 0, 0, 6).Add(new CapsuleCollider());
        Ray ray = new(default, Vector3.UnitZ);
        Picking.Along(ray, 100, hits);
        Assert.Equal(["near", "rod", "far"], hits.Select(hit => hit.Collider.Owner.Name));
        // Distances count to the surface: the box centred on 3 begins at 2.5, and the rod on 6 at
        // 5.5.
        Assert.Equal([2.5f, 5.5f, 8.5f], hits.Select(hit => MathF.Round(hit.Distance, 4)));
        // The list still holds three hits, so a single one shows that it is emptied first. Just
        // the box at 2.5 lies within 4.
        Picking.Along(ray, 4, hits);
        Assert.Single(hits);
    }

    [Fact]
    public void WhatIsShownAsideIsHitThereAndStaysWhereItIs()
    {
        SceneObject body = new("Body", .1f, .2f, 5);
        new SceneObject("Box", body).Add(new BoxCollider());
        body.Aside = new(3, 0, 0);
        List<Hit> hits = [];
        // Moved aside by 3, the box is missed at x 0, where its own position lies, and hit at x 3.
        // The position must read the same, bit for bit.
        foreach ((float x, int count) in ((float, int)[])[(0, 0), (3, 1)])
        {
            Picking.Along(new(new(x, 0, 0), Vector3.UnitZ), 100, hits);
            Assert.Equal(count, hits.Count);
            Assert.Equal(new Vector3(.1f, .2f, 5), body.Position);
        }
    }

    [Theory]
    [InlineData(0, 0, true)]
    [InlineData(0, .95f, true)]
    [InlineData(.4f, .95f, false)]
    [InlineData(.6f, 0, false)]
    public void CapsuleHasRoundEnds(float x, float y, bool hit)
    {
        new SceneObject("rod", 0, 0, 5).Add(new CapsuleCollider());
        List<Hit> hits = [];
        // At height .95 a ray through the middle still hits, but one .4 to the side misses
        // although the body is .5 wide there: a flat end would have been hit.
        Picking.Along(new(new(x, y, 0), Vector3.UnitZ), 100, hits);
        Assert.Equal(hit, hits.Count == 1);
    }

    [Fact]
    public void ViewAndRayAgree()
    {
        Camera camera = new SceneObject("Eye", 3, 2, -20).Add<Camera>();
        camera.Owner.LocalAngles = new(10, 20, 0);
        Vector3 point = new(5, -1, 9), seen = camera.WorldToView(point);
        Ray ray = camera.ViewToRay(new(seen.X, seen.Y));
        Vector3 way = point - ray.Origin;
        // Subtracts the part of the way that runs along the ray; what remains is the point's
        // distance from the ray, which must be almost nothing.
        Assert.True((way - ray.Direction * Vector3.Dot(way, ray.Direction)).Length() < 1e-2f);
        Assert.True(camera.WorldToView(point + camera.Owner.Right).X > seen.X);
    }
}
