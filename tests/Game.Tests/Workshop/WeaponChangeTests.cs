/*
 * Lets one pupil after another take over in the "weapons" test scene by clicking portraits, with a
 * shot before each change and one after the last. After each click the player must have the new
 * pupil's figure, weapon and reticle, and health within that pupil's range.
 */
namespace Game.Tests;

public class WeaponChangeTests
{
    [Fact]
    public void EveryPupilCanTakeOverAndShoot()
    {
        using var game = new PlayedGame(TestScene.All.Single(scene => scene.Name == "weapons").Open);
        game.Run(1); // until the portraits have come in
        var player = game.Session.Scenes.FindFirst<Player>()!;
        var pupils = GameDataManager.instance.Catalogue.Characters;
        HashSet<Picture?> aims = [];
        // The first pupil comes last: of A, B and C the order is B, C, A.
        foreach (var pupil in pupils.Skip(1).Append(pupils[0]))
        {
            var shooter = player.WeaponBehavior!;
            Shoot();
            Assert.NotEmpty(shooter.AliveDragProjectiles);

            var portrait = game.Session.Scenes.FindAll<CharacterSelectBtn>().Single(button => button.currentCodeName == pupil.CodeName);
            game.Click(portrait.Object.Position);

            Assert.Equal(pupil.Figure, player.CharacterSO.Figure);
            Assert.Equal(pupil.WeaponSO!.CodeName, player.WeaponBehavior!.WeaponSO.CodeName);
            Assert.InRange(player.CurrentHp, 1, pupil.DefaultStats.MaxHp);
            // Add returns false for a picture already in the set, so two pupils sharing one fail
            // here.
            Assert.True(aims.Add(player.reticle!.changedSpritesByWeapon[eReticlePointType.Head].Picture)); // each aims in its own way
        }
        Shoot();
        Assert.NotEmpty(player.WeaponBehavior!.AliveDragProjectiles);
        Assert.Empty(game.Faults);

        void Shoot()
        {
            // A drag made while the last shot still plays out might not count, so aiming must be
            // possible first.
            Assert.True(game.RunUntil(() => player.CanAim));
            game.Drag(player.Object.Position, player.Object.Position - new Vector2(1, 4));
        }
    }
}
