namespace Quorvane.Stg;

/// <summary>The moments of the application and of a play that the engine's parts take notice of.</summary>
public static class StgEngine
{
    /// <summary>Steps of the running play.</summary>
    public static uint Counter { get; private set; }

    public static void OnBoot(StgEnvironment env) => StgEnvironment.Instance = env;

    public static void OnTerminate() => StgEnvironment.Instance = null;

    public static void OnStartGame()
    {
        Counter = 0;
        BulletObjectLaserBehavior.OnStartGame();
        BulletObjectLaserCurveBehavior.OnStartGame();
    }

    /// <summary>Begins a step, before anything in the world moves.</summary>
    public static void UpdateSystem()
    {
        Counter++;
        BulletObjectLaser.UpdateSystem();
        BulletObjectLaserBehavior.UpdateSystem();
    }
}
